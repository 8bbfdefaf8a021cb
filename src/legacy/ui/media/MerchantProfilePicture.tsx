/*
 * Finds the address of a merchant's picture and leaves the drawing to `ProfilePicture`, which
 * falls back on the initials of the name when there is none.
 */
import { getSource } from '../../model/entities/uploads/getSource';
import type { MapShape } from '../../types/MapShape';
import type { sizesInt } from '../theme/sizes';
import { ProfilePicture } from './ProfilePicture';

type Props = {
  merchant: MapShape<{ name: string }>;
  profileImage?: Parameters<typeof getSource>[0];
  size?: (typeof sizesInt)[keyof typeof sizesInt];
};

export const MerchantProfilePicture = ({ merchant, profileImage, size = 48 }: Props) => (
  <ProfilePicture image={getSource(profileImage)} name={merchant.get('name')} size={size} />
);

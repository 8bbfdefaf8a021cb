export { Avatar, type AvatarProps } from '../kelvora-ui/Avatar';

import { activityTypes } from '../../../constants/merchants';
import { maxSizeMB } from '../uploads/uploadLimits';

const activityTypeOption = <Type extends string>(type: Type, translationId: string) => ({
  id: type,
  translationId,
  value: type,
});

/** The choices of a merchant's activity type. */
export const activityTypesValues = [
  activityTypeOption(activityTypes.COMPANY, 'global.forms.companyType.options.0'),
  activityTypeOption(activityTypes.PRIVATE, 'global.forms.companyType.options.1'),
] as const;

export const ACTIVITY_NAME_MAX_LENGTH = 128;
export const ACTIVITY_NAME_MIN_LENGTH = 3;
/** At least one letter, digit or underscore. */
export const ACTIVITY_NAME_PATTERN = '[\\w\\d]{1,}';
export const DESCRIPTION_MIN_LENGTH = 60;
export const INTERVIEW_MIN_LENGTH = 60;

export const imageTypes = { PROFILE_IMAGE: 'PROFILE_IMAGE' } as const;

/** The size of the square that a picture is cropped to, and how heavy it may be. */
export const imageTypeOptions = {
  PROFILE_IMAGE: { constraints: { height: 300, width: 300 }, maxSizeMB: maxSizeMB.merchant_profile_image },
} as const;

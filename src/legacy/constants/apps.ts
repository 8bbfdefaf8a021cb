/** Touchpoints of the older application; two of them also name the feedback that a user was asked for. */
export const APPS = {
  APPBAR: 'appbar',
  DELETE_PROSPECT: 'deleteProspect',
  LEAVE_A_REVIEW: 'leaveAReview',
  REQUEST_MAKER: 'requestMaker',
  SEARCHBAR: 'searchbar',
  SPA: 'spa',
  TAGS_SEARCHBAR: 'tagsSearchbar',
} as const;

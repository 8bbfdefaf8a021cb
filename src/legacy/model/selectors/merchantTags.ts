import { List } from 'immutable';
import { findByTagUuid } from '../entities/merchantTags/findByTagUuid';
import type { MerchantTag } from '../entities/merchantTags/merchantTagsReducer';
import { entitiesSelector } from '../entitiesSelector';
import type { RootState } from '../RootState';
import { merchantSelectorByMe } from './merchants';

/** The services that the merchant who is logged in works on, by name. */
export const merchantTagsSelector =
  () =>
  (state: RootState): List<MerchantTag> => {
    const uuid = merchantSelectorByMe()(state)?.get('uuid');
    return (uuid && entitiesSelector(state).get('merchantTags').get(uuid)) || List();
  };

export const merchantTagSelectorByTagUuid = () => (state: RootState, tagUuid: string) =>
  merchantTagsSelector()(state).find(findByTagUuid(tagUuid));

import { List } from 'immutable';
import type { TagPreference } from '../../api/resources/merchantTags';
import { findByTagUuid } from '../entities/merchantTags/findByTagUuid';
import { entitiesSelector } from '../entitiesSelector';
import type { RootState } from '../RootState';
import { merchantSelectorByMe } from './merchants';

// Each empty list is an object of its own, and a screen is drawn anew for every other object.
const noTags = List<TagPreference>();

/** The services that the merchant who is logged in works on, by name. */
export const merchantTagsSelector =
  () =>
  (state: RootState): List<TagPreference> => {
    const uuid = merchantSelectorByMe()(state)?.get('uuid');
    return (uuid && entitiesSelector(state).get('merchantTags').get(uuid)) || noTags;
  };

export const merchantTagSelectorByTagUuid = () => (state: RootState, tagUuid: string) =>
  merchantTagsSelector()(state).find(findByTagUuid(tagUuid));

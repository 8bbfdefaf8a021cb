/** Persistent collections, as the app's own packages know them. */
export { isList, isMap, List, Map, type MapOf } from 'immutable';

/** The older application builds its maps and lists through these. */
export { List, Map } from 'immutable';

export { getImageSources } from '../shared/getImageSources';

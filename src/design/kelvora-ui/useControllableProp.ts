export { useControllableProp } from '../shared/useControllableProp';

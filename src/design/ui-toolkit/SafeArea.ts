export { SafeArea, type SafeAreaProps } from '../shared/SafeArea';

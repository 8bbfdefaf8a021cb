export { ScrollView, type ScrollViewProps } from '../shared/ScrollView';

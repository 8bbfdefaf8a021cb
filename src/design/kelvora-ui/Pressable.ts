export { Pressable, type PressableProps } from '../shared/Pressable';

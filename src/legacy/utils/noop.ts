export { noop } from '@/services/primitives/noop';

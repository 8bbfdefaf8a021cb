export * from '@/device/vector';

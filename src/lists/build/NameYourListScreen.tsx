export { ComingSoon as default } from '@/ui/frame/ComingSoon';

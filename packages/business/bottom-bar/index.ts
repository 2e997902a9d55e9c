export { BarButton, BottomBar } from './BottomBar';

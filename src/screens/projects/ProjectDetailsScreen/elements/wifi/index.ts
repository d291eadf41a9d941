export { BottomModalWifi, type BottomModalWifiProps } from './BottomModalWifi';
export { ElementWifi, type ElementWifiProps } from './ElementWifi';

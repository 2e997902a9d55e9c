export { InvoicingInfoScreen } from './InvoicingInfoScreen';
export { ModifyTelScreen } from './ModifyTelScreen';

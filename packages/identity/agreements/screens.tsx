/*
 * Binds the agreement layout to two fixed texts, so both screens work without props.
 */
import { faceAgreement } from './faceAgreement';
import { realNameAgreement } from './realNameAgreement';
import { ServiceAgreement } from './ServiceAgreement';

export const FacePrivacyScreen = () => <ServiceAgreement {...faceAgreement} />;

export const PhonePrivacyScreen = () => <ServiceAgreement {...realNameAgreement} />;

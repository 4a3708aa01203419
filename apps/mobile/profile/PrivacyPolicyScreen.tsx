/*
 * Shows the privacy policy by handing its text to the shared document page.
 */
import { LegalDocumentScreen } from './LegalDocumentScreen';
import { privacyPolicy } from './privacyPolicy';

export default function PrivacyPolicyScreen() {
  return <LegalDocumentScreen document={privacyPolicy} />;
}

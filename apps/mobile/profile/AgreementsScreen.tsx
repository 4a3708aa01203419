/*
 * Shows the user agreement in the common legal document screen.
 */
import { LegalDocumentScreen } from './LegalDocumentScreen';
import { userAgreement } from './userAgreement';

export default function AgreementsScreen() {
  return <LegalDocumentScreen document={userAgreement} />;
}

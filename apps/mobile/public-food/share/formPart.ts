/*
 * The contract of a form part: whole form in, changed fields out.
 */
import type { ShareForm } from './shareForm';

export interface FormPartProps {
  form: ShareForm;
  onChange: (changes: Partial<ShareForm>) => void;
}

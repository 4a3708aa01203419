// Makes what answers are looked up in, and keeps it for the next who need it.
import { readBook } from './book';
import { isInDanger } from './danger';

readBook();
isInDanger('');

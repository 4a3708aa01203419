import { useDeferredValue, type ReactNode } from 'react';

interface AfterwardsProps {
  children: ReactNode;
  /** Keeps their place where something is seen below them. */
  meanwhile?: ReactNode;
}

/** The first picture of a page doesn't wait for what lies below it, nor for code that it could do without. */
export const Afterwards = ({ children, meanwhile = null }: AfterwardsProps) =>
  useDeferredValue(true, false) ? children : meanwhile;

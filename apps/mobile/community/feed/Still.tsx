import { Suspense, use, type ReactNode } from 'react';

interface StillProps {
  still: boolean;
  children: ReactNode;
}

/** Keeps its content as it is, undrawn and unchanged, until it is wanted again. */
export function Still({ still, children }: StillProps) {
  return (
    <Suspense fallback={null}>
      {still ? <Halt /> : null}
      {children}
    </Suspense>
  );
}

const never = new Promise<null>(() => {});
const Halt = () => use(never);

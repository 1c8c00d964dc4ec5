import { useEffect, useState } from 'react';

/** The value as it was `delay` milliseconds ago. */
export function useLagging<T>(value: T, delay: number): T {
  const [lagging, setLagging] = useState(value);
  useEffect(() => {
    const timer = setTimeout(() => setLagging(value), delay);
    return () => clearTimeout(timer);
  }, [value, delay]);
  return lagging;
}

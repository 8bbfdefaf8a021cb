import { useMemo, useState } from 'react';

/** The same object until it is toggled. */
export const useToggle = (initial: boolean) => {
  const [toggled, setToggled] = useState(initial);
  return useMemo(() => ({ toggle: () => setToggled((before) => !before), toggled }), [toggled]);
};

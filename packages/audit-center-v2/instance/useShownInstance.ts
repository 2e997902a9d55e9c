import { useState } from 'react';

/** One of a business record's applications: the given one until the user chooses another, and when another is given. */
export function useShownInstance(given: string) {
  const [chosen, setChosen] = useState({ from: given, id: given });
  return {
    shownId: chosen.from === given ? chosen.id : given,
    show: (id: string) => setChosen({ from: given, id }),
  };
}

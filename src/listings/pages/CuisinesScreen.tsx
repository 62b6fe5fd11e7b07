import { useEffect, useState } from 'react';

import type { ScreenProps } from '@/core/navigation/screens';
import { setReastaurantFilters } from '@/core/store/filterSlice';
import { useAppDispatch } from '@/core/store/hooks';
import { store } from '@/core/store/store';

import { FilteredList } from '../filters/FilteredList';
import { clearSelection } from '../filters/filterSelection';

/** The restaurants that a banner, a category, a cuisine, a link or a search leads to. */
export default function CuisinesScreen({ route }: ScreenProps<'CuisinesScreen'>) {
  const dispatch = useAppDispatch();
  const { params } = route;

  // Opening the route again, from further up the stack, begins another list.
  const [opened, setOpened] = useState({ params, times: 0 });
  if (opened.params !== params) setOpened({ params, times: opened.times + 1 });

  useEffect(
    () => () => {
      const { reastaurantFilters } = store.getState().filterReducer;
      dispatch(setReastaurantFilters(clearSelection(reastaurantFilters)));
    },
    [dispatch],
  );

  return <FilteredList key={opened.times} opened={params ?? {}} />;
}

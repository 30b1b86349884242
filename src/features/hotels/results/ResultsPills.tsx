import { type ComponentType, useEffect, useEffectEvent, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { Resource } from '../../../core/resource';
import { linkOpener } from '../../../platform/linkOpener';
import { ActionPillsList } from '../../../ui/components/actions/ActionPillsList';
import { getActionPill, HotelActionPillType } from '../../../ui/components/actions/getActionPill';
import { Later } from '../../../ui/components/Later';
import { getRankingCriteriaUrl } from './getRankingCriteriaUrl';
import type { SortModalProps } from './SortModal';

/** The sheet is on its way out by then, and the new list doesn't disturb it. */
const SORT_DELAY = 250;

type ResultsPillsProps<Sort extends string> = {
  resource: Resource<unknown>;
  /** Products that the list holds. */
  productsLength: number;
  sort: Sort;
  sortValues: readonly Sort[];
  sortModal: ComponentType<Omit<SortModalProps<Sort>, 'values'> & { values: readonly Sort[] }>;
  areFiltersApplied: boolean;
  /** Without it, an error or nothing found hides them, unless filters can be changed. */
  isHidden?: boolean;
  /** Runs once the sheet has closed. */
  onSort: (sort: Sort) => void;
  /** In milliseconds, from the choice on. */
  sortDelay?: number;
  onFiltersPress: () => void;
  /** Without it there is no pill. */
  map?: { isPossible: boolean; onPress: () => void };
  /** The pills come into view: what they open can be fetched. */
  onShown?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** Sort, filters and map over a list of results. */
export function ResultsPills<Sort extends string>({
  resource,
  productsLength,
  sort,
  sortValues,
  sortModal: SortSheet,
  areFiltersApplied,
  isHidden = productsLength === 0 && (resource.hasError() || !areFiltersApplied),
  onSort,
  sortDelay = SORT_DELAY,
  onFiltersPress,
  map,
  onShown,
  style,
}: ResultsPillsProps<Sort>) {
  const [isSortModalOpen, setIsSortModalOpen] = useState(false);
  const [rankingCriteriaUrl] = useState(() => getRankingCriteriaUrl());
  const { isLoading } = resource;

  const tellShown = useEffectEvent(() => onShown?.());
  useEffect(() => {
    if (!isHidden) {
      tellShown();
    }
  }, [isHidden]);

  const pills = [
    getActionPill(HotelActionPillType.Sort, sort !== sortValues[0], isLoading, () =>
      setIsSortModalOpen(true),
    ),
    getActionPill(HotelActionPillType.Filter, areFiltersApplied, isLoading, onFiltersPress),
    map && getActionPill(HotelActionPillType.Map, false, isLoading || !map.isPossible, map.onPress),
  ].filter((pill) => pill !== undefined);
  return (
    <>
      <Later isUrgent={isLoading}>
        {!isHidden && <ActionPillsList actionPills={pills} containerStyle={style} />}
      </Later>
      <SortSheet
        values={sortValues}
        selectedItem={sort}
        isVisible={isSortModalOpen}
        isRankingCriteriaVisible={Boolean(rankingCriteriaUrl)}
        onItemPress={(chosen) => {
          setIsSortModalOpen(false);
          setTimeout(() => onSort(chosen), sortDelay);
        }}
        onActionPress={() => {
          if (rankingCriteriaUrl) {
            void linkOpener.open(rankingCriteriaUrl).catch(() => undefined);
          }
        }}
        onDismiss={() => setIsSortModalOpen(false)}
      />
    </>
  );
}

import type { DatabaseValue } from '../../../platform/database';
import type { LoggingDataColumn } from '../loggingData';

export const FilterTypes = {
  In: 'in',
  Between: 'between',
  MoreThanOrEqual: 'moreThanOrEqual',
  LessThanOrEqual: 'lessThanOrEqual',
  Like: 'like',
} as const;
export type FilterTypes = (typeof FilterTypes)[keyof typeof FilterTypes];

export const SortTypes = { Ascending: 'asc', Descending: 'desc' } as const;
export type SortTypes = (typeof SortTypes)[keyof typeof SortTypes];

type Comparison =
  | { filterType: typeof FilterTypes.In; value: readonly string[] }
  | { filterType: typeof FilterTypes.Between; value: readonly [low: number, high: number] }
  | {
      /** Without it the column equals the value. */
      filterType?: Exclude<FilterTypes, typeof FilterTypes.In | typeof FilterTypes.Between>;
      value: string | number;
    };

export type FilterCondition = { column: LoggingDataColumn } & Comparison;
export type SortCondition = { column: LoggingDataColumn; direction: SortTypes };

/** A part of a statement, and what is bound in it. */
type Clause = { text: string; values: DatabaseValue[] };

/** Of two conditions on one column the later one holds. */
function lastPerColumn<C extends { column: LoggingDataColumn }>(conditions: readonly C[]): C[] {
  return [...new Map(conditions.map((condition) => [condition.column, condition])).values()];
}

function compare(condition: FilterCondition): Clause {
  const { column } = condition;
  switch (condition.filterType) {
    case FilterTypes.In:
      return { text: `${column} IN (${condition.value.map(() => '?')})`, values: [...condition.value] };
    case FilterTypes.Between:
      return { text: `${column} BETWEEN ? AND ?`, values: [...condition.value] };
    case FilterTypes.MoreThanOrEqual:
      return { text: `${column} >= ?`, values: [condition.value] };
    case FilterTypes.LessThanOrEqual:
      return { text: `${column} <= ?`, values: [condition.value] };
    case FilterTypes.Like:
      return { text: `${column} LIKE ?`, values: [`%${condition.value}%`] };
    default:
      return { text: `${column} = ?`, values: [condition.value] };
  }
}

export function toWhere(conditions: readonly FilterCondition[]): Clause {
  const comparisons = lastPerColumn(conditions).map(compare);
  return {
    text: comparisons.length > 0 ? ` WHERE ${comparisons.map(({ text }) => text).join(' AND ')}` : '',
    values: comparisons.flatMap(({ values }) => values),
  };
}

export function toOrder(conditions: readonly SortCondition[]): string {
  const columns = lastPerColumn(conditions).map(({ column, direction }) => `${column} ${direction}`);
  return columns.length > 0 ? ` ORDER BY ${columns.join(', ')}` : '';
}

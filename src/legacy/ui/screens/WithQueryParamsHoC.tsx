import { Map as ImmutableMap } from 'immutable';
import { type ComponentType, useMemo } from 'react';
import { QueryParamsConsumer } from '../../routes/QueryParamsProvider';
import type { QueryParams } from '../../routes/queryParamsMapper';
import type { Without } from '../Without';

const pick = (params: QueryParams, names: readonly string[]) =>
  ImmutableMap(names.filter((name) => params.has(name)).map((name) => [name, params.get(name)]));

type Values<Names> = Names extends readonly string[] ? QueryParams : ReturnType<QueryParams['toJSON']>;

/**
 * Gives a screen the query of its location as `queryParams`: a map of the named parameters that are there, or without
 * names a record of them all.
 */
export const WithQueryParamsHoC =
  <Names extends readonly string[] | undefined = undefined>(names?: Names) =>
  <Props extends object>(Component: ComponentType<Props & { queryParams: Values<Names> }>) => {
    const WithParams = ({ params, props }: { params: QueryParams; props: Without<Props, 'queryParams'> }) => {
      // The same for as long as the query is: screens start effects by it.
      const queryParams = useMemo(() => (names ? pick(params, names) : params.toJSON()) as Values<Names>, [params]);
      return <Component {...(props as unknown as Props)} queryParams={queryParams} />;
    };
    const WithQueryParams = (props: Without<Props, 'queryParams'>) => (
      <QueryParamsConsumer>{(params) => <WithParams params={params} props={props} />}</QueryParamsConsumer>
    );
    return WithQueryParams;
  };

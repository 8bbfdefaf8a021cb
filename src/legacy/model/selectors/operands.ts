import type { RootState } from '../RootState';
import type { Strategy } from './strategyTypes';

/** What a selector is called with after the state, as inputs of `createSelector`. */
export const strategyOperand = (_: RootState, strategy?: Strategy) => strategy;
export const firstOperand = <Operand>(_: RootState, __?: Strategy, operand?: Operand) => operand;
export const secondOperand = <Operand>(_: RootState, __?: Strategy, ___?: unknown, operand?: Operand) => operand;

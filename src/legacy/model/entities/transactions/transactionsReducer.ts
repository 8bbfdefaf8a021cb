/*
 * Keeps purchases from normalized server records, and changes single ones by id when a receipt is
 * added or a purchase is deleted. Records from the server pass through `toTransaction` before they
 * are merged.
 */
import { Map as ImmutableMap } from 'immutable';
import { createReducer } from '../../createReducer';
import { ENTITIES_NORMALIZED, type NormalizedEntities } from '../../entitiesNormalized';
import { changeRecord, mergeRecords } from '../records';
import { type TransactionModel, toTransaction } from './TransactionModel';
import { BANK_RECEIPT_ADDED_OPTIMISTIC, TRANSACTION_DELETED } from './transactionActions';

type Transactions = ImmutableMap<string, TransactionModel>;

/** The merchant's purchases, by id. */
export const transactionsReducer = createReducer<Transactions>(ImmutableMap(), {
  [ENTITIES_NORMALIZED]: (transactions, tables: NormalizedEntities) =>
    mergeRecords(transactions, tables.transactions, toTransaction),
  // Sets the receipt's path alone; the purchase's other fields stay.
  [BANK_RECEIPT_ADDED_OPTIMISTIC]: (
    transactions,
    { receipt, transactionId }: { receipt: string; transactionId: string },
  ) => changeRecord(transactions, transactionId, (transaction) => transaction.set('receipt', receipt)),
  // Deleting an id that isn't held returns the same map, so a repeated deletion changes nothing.
  [TRANSACTION_DELETED]: (transactions, { transactionId }: { transactionId: string }) =>
    transactions.delete(transactionId),
});

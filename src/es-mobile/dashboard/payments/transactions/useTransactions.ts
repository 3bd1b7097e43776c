import { useGetUserTransactions } from '@/api-sdk/es/transactions'
import { useToday } from '@/foundation/today'
import { transactionWindow } from './transactions'

/** Within one month, the window and its key stay the same. */
export const useTransactions = () => useGetUserTransactions(transactionWindow(useToday()))

import { createDate } from '@/foundation/dates'
import { useNow } from '@/foundation/today'
import { isBusinessHour } from './businessHours'

export const useIsTeamOnline = () => isBusinessHour(createDate(useNow()))

import type { ClinicScreen } from '../../typed'
import { useBookingConfiguration } from '../BookingConfiguration'
import BookingSummaryScreen from './BookingSummaryScreen'

/** A country may put steps of its own before the common summary. */
export default function SummaryRouteScreen(props: ClinicScreen<'BookingSummary'>) {
  const { CustomBookingSummaryScreen: Summary = BookingSummaryScreen } = useBookingConfiguration()
  return <Summary {...props} />
}

export default function HealthProgramBookingSkipModalScreen() {
  return null
}

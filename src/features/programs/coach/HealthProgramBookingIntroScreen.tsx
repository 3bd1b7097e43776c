export default function HealthProgramBookingIntroScreen() {
  return null
}

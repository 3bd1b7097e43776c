export default function HealthProgramReminderTimeModalScreen() {
  return null
}

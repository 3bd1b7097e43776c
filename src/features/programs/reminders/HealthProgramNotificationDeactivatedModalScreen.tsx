export default function HealthProgramNotificationDeactivatedModalScreen() {
  return null
}

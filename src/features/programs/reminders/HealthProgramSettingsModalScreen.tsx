export default function HealthProgramSettingsModalScreen() {
  return null
}

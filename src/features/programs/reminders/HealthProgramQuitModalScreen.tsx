export default function HealthProgramQuitModalScreen() {
  return null
}

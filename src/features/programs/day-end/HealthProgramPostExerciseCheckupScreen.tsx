/**
 * Shows an empty page: it renders nothing and reads no params.
 */
export default function HealthProgramPostExerciseCheckupScreen() {
  return null
}

export default function HealthProgramWrittenExerciseScreen() {
  return null
}

export default function HealthProgramWrittenExerciseCompletedScreen() {
  return null
}

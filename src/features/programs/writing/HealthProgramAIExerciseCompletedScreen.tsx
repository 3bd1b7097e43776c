export default function HealthProgramAIExerciseCompletedScreen() {
  return null
}

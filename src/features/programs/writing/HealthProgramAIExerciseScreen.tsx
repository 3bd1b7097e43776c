export default function HealthProgramAIExerciseScreen() {
  return null
}

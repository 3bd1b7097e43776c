export default function HealthProgramPostExerciseScreen() {
  return null
}

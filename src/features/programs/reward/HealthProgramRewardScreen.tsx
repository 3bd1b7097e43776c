export default function HealthProgramRewardScreen() {
  return null
}

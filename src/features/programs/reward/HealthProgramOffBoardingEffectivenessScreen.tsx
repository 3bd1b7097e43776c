export default function HealthProgramOffBoardingEffectivenessScreen() {
  return null
}

export default function HealthProgramOffBoardingScreen() {
  return null
}

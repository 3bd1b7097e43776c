export default function HealthProgramPostSurveyVideoScreen() {
  return null
}

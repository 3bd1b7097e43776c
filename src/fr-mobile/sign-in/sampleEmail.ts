export const SAMPLE_EMAIL = 'marie@example.fr'

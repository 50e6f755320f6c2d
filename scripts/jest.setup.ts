import { configure } from '@testing-library/react-native'

// Patience for busy machines, as in jest.config.js.
configure({ asyncUtilTimeout: 10_000 })

type PasswordRules = {
  minLength?: number
  minLowercase?: number
  minUppercase?: number
  minSpecialChars?: number
  minNumbers?: number
}

/** Two and more characters have to stand in the same line of the text. */
const holds =
  (characters: RegExp) =>
  (password: string, count = 1): boolean => {
    const lines = count > 1 ? password.split(/[\n\r\u2028\u2029]/) : [password]
    return lines.some((line) => (line.match(characters)?.length ?? 0) >= count)
  }

const checkLength = (password: string, minimum = 8): boolean => password.length >= minimum
const checkLowerCase = holds(/[a-z]/g)
const checkUpperCase = holds(/[A-Z]/g)
const checkHasNumber = holds(/\d/g)
/** Accented letters and blanks count as special, too. */
const checkSpecialChar = holds(/[^a-zA-Z\d]/g)
const checkNoLeadingSpace = (password: string): boolean => !password.startsWith(' ')
const checkSamePasswords = (password: string, confirmation: string): boolean =>
  password !== '' && password === confirmation

/** The rules for a new password. */
export const password = {
  checkLength,
  checkLowerCase,
  checkUpperCase,
  checkSpecialChar,
  checkHasNumber,
  checkNoLeadingSpace,
  checkSamePasswords,
  validateForm: (text: string, confirmation: string, rules: PasswordRules = {}): boolean =>
    checkLength(text, rules.minLength) &&
    checkLowerCase(text, rules.minLowercase) &&
    checkUpperCase(text, rules.minUppercase) &&
    checkSpecialChar(text, rules.minSpecialChars) &&
    checkHasNumber(text, rules.minNumbers) &&
    checkNoLeadingSpace(text) &&
    checkSamePasswords(text, confirmation),
}

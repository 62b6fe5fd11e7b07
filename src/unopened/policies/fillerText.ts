/** Stands where the wording of a page is still to come. */
export const WHAT_IT_IS =
  "Lorem Ipsum is simply dummy text of the printing and typesetting industry. Lorem Ipsum has been the industry's standard dummy text ever since the 1500s, when an unknown printer took a galley of type and scrambled it to make a type specimen book. It has survived not only five centuries, but also the leap into electronic typesetting, remaining essentially unchanged. It was popularised in the 1960s with the release of Letraset sheets containing Lorem Ipsum passages, and more recently with desktop publishing software like Aldus PageMaker including versions of Lorem Ipsum.";

/**
 * Not exported: it reaches a page only as the second answer in the joined text below.
 */
const WHY_IT_IS_USED =
  "It is a long established fact that a reader will be distracted by the readable content of a page when looking at its layout. The point of using Lorem Ipsum is that it has a more-or-less normal distribution of letters, as opposed to using 'Content here, content here', making it look like readable English. Many desktop publishing packages and web page editors now use Lorem Ipsum as their default model text, and a search for 'lorem ipsum' will uncover many web sites still in their infancy. Various versions have evolved over the years, sometimes by accident, sometimes on purpose (injected humour and the like).";

/**
 * Joined once, when the module loads, so both constants must be declared above it; reading one
 * before its declaration has run would throw. The result is a single run of text with no line
 * breaks: first question, its answer, second question, its answer. A change to the first answer
 * therefore also shows wherever that constant is used alone.
 */
export const QUESTIONS_AND_ANSWERS = `What is Lorem Ipsum? ${WHAT_IT_IS} Why do we use it? ${WHY_IT_IS_USED}`;

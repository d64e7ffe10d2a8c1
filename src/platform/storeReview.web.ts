export const askForReview = async () => false;

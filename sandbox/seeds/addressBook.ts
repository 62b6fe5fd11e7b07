import type { SharedContact } from '../records/people';

/** People of the town whose numbers Priya has. */
const MEMBERS = `Arjun Iyer
Ananya Rao
Kabir Malhotra
Ishita Sen
Tara Fernandes
Dev Bhatia
Aditya Sharma
Aishwarya Iyer
Deepa Gowda
Thomas Nair
Sneha Reddy
Arnab Banerjee
Amruta Joshi
Hetal Patel
Harpreet Singh`;

/** As one keeps them. */
const OTHERS = `Amma
Appa
Lakshmi Aunty
Ravi Plumber
Meenakshi Paati
Suresh Driver
Nandini College
Dr. Shenoy Dentist
Gopal Flat 304
Anjali Yoga
Preethi Akka
Watchman Raju
Vivek Badminton
Sunitha HR
Balu Electrician
Farah Pottery
Uncle Joseph
Shalini School
Manoj Cousin
Geetha Tailor
Rekha Athai
Naveen Bank
Pinky
Harsha Office`;

/** None of the numbers ends in 0, which would make anybody a member. */
export const priyasContacts: readonly SharedContact[] = `${MEMBERS}\n${OTHERS}`
  .split('\n')
  .map((name, index) => ({ name, phone_number: String(9_845_000_101 + index * 7_340) }));

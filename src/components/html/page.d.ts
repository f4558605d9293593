/** A page of ours for web views, as text. */
declare module '*.html' {
  const page: string;
  export default page;
}

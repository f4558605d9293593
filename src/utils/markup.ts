/** HTML that is safe to show. */
export class Markup {
  constructor(readonly html: string) {}
}

const codes: Record<string, string> = { '&': '&amp;', '<': '&lt;', '"': '&quot;' };

const escaped = (text: string | number) => String(text).replace(/[&<"]/g, (sign) => codes[sign]!);

/** Writes HTML. Whatever is put into it, but other markup, shows as the text that it is. */
export const markup = (
  parts: TemplateStringsArray,
  ...values: (Markup | string | number | null | undefined)[]
): Markup =>
  new Markup(
    parts.reduce((html, part, index) => {
      const value = values[index - 1] ?? '';
      return html + (value instanceof Markup ? value.html : escaped(value)) + part;
    }),
  );
